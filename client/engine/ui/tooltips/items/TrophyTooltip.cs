using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Items;

public sealed class TrophyTooltip() : BaseTooltipWithParam<TrophyTooltipParams>(DialogConstants.TrophyTooltip);
