/*
 * Builds the tooltip with the player's points per category, one row for each entry. The mediator
 * takes the entries from the overview model, in the order kept there, and gives each row its icon,
 * translated name and score. It only reads what the model holds at that moment and requests
 * nothing, so the overview must have been loaded before, which happens along with the player's own
 * rank.
 */
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class RankingOverviewRowMediator : Component
{
    [Wired] private readonly Image iconImage = null!;
    [Wired] private readonly Text nameText = null!, valueText = null!;

    /// <summary>
    /// Switches the image off without a sprite and on again with one, so the call can be repeated
    /// on the same row.
    /// </summary>
    public void SetIcon(Sprite? sprite)
    {
        iconImage.Sprite = sprite;
        iconImage.Enabled = sprite is not null;
    }

    public void SetName(string text) => nameText.Text = text;

    public void SetScore(int score) => valueText.Text = score.ToString();
}

/// <summary>Lists how many ranking points the player has from each category.</summary>
public sealed class RankingOverviewTooltipMediator : TooltipContentMediator
{
    [Wired] private readonly Template rankingOverviewRowTemplate = null!;
    [Wired] private readonly Node rankingOverviewRowContainer = null!;

    private IRankingOverviewSpriteResolver sprites = null!;
    private IRankingOverviewDataProvider rankings = null!;

    /// <summary>
    /// Needs the two fields set by Initialize, so injection has to come first. Rows are added
    /// without removing earlier ones, and an empty overview yields no rows.
    /// </summary>
    public override void Init()
    {
        foreach (var overview in rankings.GetRankingOverviews())
        {
            var row = rankingOverviewRowTemplate.Instantiate(rankingOverviewRowContainer).Require<RankingOverviewRowMediator>();
            row.SetIcon(sprites.GetSpriteForRankingOverviewCategory(overview.Category));
            row.SetName(rankings.GetNameForCategory(overview.Category));
            row.SetScore(overview.Score);
        }
    }

    [Inject]
    private void Initialize(IRankingOverviewSpriteResolver resolver, IRankingOverviewDataProvider provider)
    {
        sprites = resolver;
        rankings = provider;
    }
}
