using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.Chests;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Explains why a chest is locked. The parameter is the id of the chest.</summary>
public sealed class SeasonPassLockedChestTooltip() : BaseTooltipWithParam<string>(DialogConstants.SeasonPassLockedChestTooltip);

public sealed class SeasonPassLockedChestTooltipContent : TooltipContentWithParamMediator<string>
{
    [Wired] private readonly Text title = null!;

    [Inject] private readonly IChestsDataProvider chests = null!;

    public override void Init(string param) => title.Text = chests.GetChest(param)?.Name ?? "";
}
