using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shown at a chest that opens only with the season pass. The parameter is the chest's id.</summary>
public sealed class SeasonPassLockedChestTooltip() : BaseTooltipWithParam<string>(DialogConstants.SeasonPassLockedChestTooltip);

public sealed class SeasonPassLockedChestTooltipContent : TooltipContentWithParamMediator<string>
{
    [Wired] private readonly Text title = null!;

    [Inject] private readonly IChestsDataProvider chests = null!;

    public override void Init(string param) => title.Text = chests.GetChest(param)?.Name ?? "";
}
