using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Inventory.Window;

/// <summary>Takes the factor that the academy's next level would give.</summary>
public sealed class DisenchantmentBonusTooltip() : BaseTooltipWithParam<float>(DialogConstants.DisenchantmentBonusTooltip);
