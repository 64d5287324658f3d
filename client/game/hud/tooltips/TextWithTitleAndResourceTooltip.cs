using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Hud.Tooltips;

public sealed class TextWithTitleAndResourceTooltip()
    : BaseTooltipWithParam<TextWithTitleAndResourceTooltipParams>(DialogConstants.TextWithTitleAndResourceTooltip);
