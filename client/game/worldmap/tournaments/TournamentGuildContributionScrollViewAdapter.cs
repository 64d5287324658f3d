/*
 * Binds the contributors to the rows of the scroll view. The mediator creates it with the row
 * template and the click callback, and must inject it before use. For each entry, SetViewData
 * looks up what the row needs, such as the portrait and the unlocked features, and calls the
 * matching setup method of the row.
 */
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentGuildContributionScrollViewAdapter(Template template, Action<IGuildMember?, Node> onRowClicked)
    : AbstractTemplateBasedViewAdapter<ITournamentContributor, TournamentGuildContributionListSlot>(template, null)
{
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IBaseSpriteResolver sprites = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;

    protected override void SetViewData(TournamentGuildContributionListSlot view, ITournamentContributor data)
    {
        var hasCauldron = features.IsFeatureUnlocked(FeatureId.CAULDRON);
        // An entry without a player is drawn as archive points. TournamentDataProvider appends
        // such an entry, built from a score alone, for the points that were spent.
        if (data.BasePlayer is { } player)
            view.SetupPlayerContribution(
                data, portraits.GetPlayerPortrait(player.Avatar), player.Id == ownPlayer.Id, onRowClicked,
                hasCauldron, data.TrophyGoblets);
        else
            view.SetupArchiveContribution(data.Score, sprites.GetSpriteForName("ui_icon_archive"), hasCauldron);
    }
}
