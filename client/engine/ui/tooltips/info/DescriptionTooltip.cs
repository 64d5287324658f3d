using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

public sealed class DescriptionTooltip() : BaseTooltipWithParam<DescriptionTooltipParameter>(DialogConstants.DescriptionTooltip);
