/*
 * Keeps the node of a scoutable province's marker registered under the province's cell
 * coordinates. When the marker changes to another province, Refresh removes the entry for the old
 * cell and adds one for the new cell.
 */
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.Tutorial.Registry;

public sealed class RegisterWorldMapScoutableForTutorial : BaseRegisterForTutorial
{
    [Wired] private readonly WorldMapInfoGoodScoutable goodScoutable = null!;

    protected override TutorialRegistryCategory<Node> RegistryCategory => TutorialRegistry.WorldMapInfoGoodScoutableButtons;

    protected override Node NodeToRegister => goodScoutable.Node;

    /// <summary>
    /// Q comes before R, so Q 3 and R -2 give "3/-2". Null without a province.
    /// </summary>
    protected override string? Key =>
        goodScoutable.ScoutableProvince is { CellPosition: var cell } ? $"{cell.Q}/{cell.R}" : null;

    protected override void Subscribe() => goodScoutable.ScoutableProvinceChanged += OnProvinceChanged;

    protected override void Unsubscribe() => goodScoutable.ScoutableProvinceChanged -= OnProvinceChanged;

    private void OnProvinceChanged(IScoutableProvince? old, IScoutableProvince shown) => Refresh();
}
