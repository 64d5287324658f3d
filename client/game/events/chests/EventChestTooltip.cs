using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Events.Chests;

/// <summary>Tells what may be in a chest, by the chest's id.</summary>
public sealed class EventChestTooltip() : BaseTooltipWithParam<string>(DialogConstants.EventChestTooltip);
