/*
 * Opens info tooltips over prepared game data and compares everything they say as one string, with
 * the texts joined by bars. Data providers are played by actors, which have to be given their
 * answers before the tooltip opens. The plain tooltips are shown through the gallery's Show, which
 * also checks frame and problems; the decay buttons are tapped instead, since there the mediator
 * decides whether a tooltip opens at all.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Rankings;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Tests.Engine.Ui.Tooltips;

public sealed class InfoTooltipTests : TooltipGallery
{
    /// <summary>
    /// Long enough to need several lines, so the width of the body shows whether it wraps.
    /// </summary>
    private const string Long =
        "Culture makes your people proud. The more of it is left over, the more coins and supplies they produce.";

    [Fact]
    public void Plain_texts_wrap_within_their_frame()
    {
        Assert.Equal("Build", Show(DialogConstants.LowPaddingTextTooltipTop, "Build"));
        Assert.Equal(Long, Show(DialogConstants.TextTooltip, Long));
        // An unwrapped line would push the body far past 560.
        Assert.InRange(Rig.Body.Width, 500, 560);
        Assert.Equal(
            $"Culture|{Long}", Show(DialogConstants.TextWithTitleTooltip, new TextWithTitleTooltipParams("Culture", Long)));
        Assert.Equal(
            "Coins|They pay.", Show(DialogConstants.DescriptionTooltip, new DescriptionTooltipParameter("Coins", "They pay.")));
        Assert.Equal(
            $"Culture|{Long}",
            Show(DialogConstants.DescriptionImageTooltip, new DescriptionImageTooltipParameter(
                "Culture", Long, Icon("res_culture"))));
    }

    /// <summary>
    /// With a potion the factor 0.15 reads 15% and the cost falls from 200 to 200 * 0.85 = 170.
    /// Without one the label "From potions" stays, but its value is missing from the string because
    /// empty texts are left out.
    /// </summary>
    [Theory]
    [InlineData(true, "|From potions|15%|Your costs|170")]
    [InlineData(false, "|From potions|Your costs|200")]
    public void A_recipe_shows_its_costs_with_and_without_a_potion(bool hasPotion, string end)
    {
        Play<IEffectsModelDataProvider>().Answer("GetFirstEffect", hasPotion ? Made<IEffect>(("Factor", 0.15f)) : null);
        // The second argument tells whether the potion counts. The basic costs must be asked for
        // without it, so they stay at 200 in both cases.
        Play<ICauldronFormulaCalculator>().Answer("CalculateWitchPointCost", call => hasPotion && call[1] is true ? 170 : 200);
        // Name and description of the tooltip come from this record, not from the recipe.
        Client.Get<IResourceConfigurationModelSetters>().UpdateResourceConfigurations(
            [new() { id = "cauldron_witchpoints", name = "Witch Points", description = "They pay for your ingredients." }]);

        Assert.Equal(
            $"Witch Points|They pay for your ingredients.|Basic costs|200{end}",
            Show(DialogConstants.WitchPointsCostsTooltip, new CauldronRecipe(20)));
    }

    [Fact]
    public void The_ranking_overview_has_one_row_for_each_category()
    {
        RankingOverviewCategory[] categories =
            [RankingOverviewCategory.WorkingPopulation, RankingOverviewCategory.RequiredCulture];
        // The expected 12500 and 12501 rest on the numeric values 0 and 1 of the two categories;
        // renumbering the enum would break the test.
        Play<IRankingOverviewDataProvider>()
            .Answer("GetRankingOverviews", categories.Select(
                c => Made<IRankingOverview>(("Category", c), ("Score", 12500 + (int)c))).ToList())
            .Answer("GetNameForCategory", call => Equals(call[0], categories[0]) ? "Working Population" : "Required Culture");

        Assert.Equal(
            "Ranking Points|Working Population|12500|Required Culture|12501",
            Show(new TooltipConfig(DialogConstants.RankingOverviewTooltip)));
    }

    [Fact]
    public void Contributors_are_listed_and_an_empty_list_takes_its_headline_along()
    {
        var adventure = Play<IFellowshipAdventureDataProvider>().Answer("GetContributors", new[] { "Ada", "Borin", "Celandine" });
        var config = new TooltipConfig(DialogConstants.FellowshipAdventureContributorsTooltip);

        // No answer is given yet for those who have not contributed, and their headline must be
        // missing as well.
        Assert.Equal("Contributors|Have contributed|Ada, Borin, Celandine", Show(config));
        // The same config is shown again, so the tooltip has to read its lists anew each time it
        // opens.
        adventure.Answer("GetNonContributors", new[] { "Dorn" });
        Assert.EndsWith("Celandine|Have not contributed yet|Dorn", Show(config));
    }

    /// <summary>
    /// A null start means that the tap must open nothing: either the set is of a kind that does not
    /// decay, or its resource is reported as not decaying.
    /// </summary>
    [Theory]
    [InlineData("sentientgoods", "Sentient Goods decay every night by 7.5%.")]
    [InlineData("ascendedgoods", "Ascended Goods decay every night by 7.5%.")]
    [InlineData("goods", null)]
    [InlineData("sentientgoods", null, false)]
    public void The_decay_button_explains_only_goods_that_decay(string set, string? start, bool isDecaying = true)
    {
        Play<IResourceDecayDataProvider>().Answer("GetDecayRate", 7.5f).Answer("IsResourceDecaying", isDecaying);
        // Answers with the first resource of whichever set is asked for. It runs only when called,
        // so the sets may be defined afterwards.
        Play<IGoodsInfoDataProvider>().Answer("GetGoodsInfosForResourceSet", call => new List<IGoodsInfo>
        {
            Made<IGoodsInfo>(("GetResourceType", Resources.GetResourceSet((ResourceSetId)call[0]!)[0])),
        });
        DefineSets("sentientgoods seeds", "ascendedgoods money");
        var explainer = Rig.Place<DecayingGoodsTooltipMediator>(
            """<Use template="Tooltips/Parts/DecayButton" with="DecayingGoodsTooltipMediator" />""");

        // The mediator must know its set before the tap, as this choice decides on the tooltip and
        // its wording.
        explainer.UpdateCurrentSetId(ResourceSetId.GetResourceSetIdForString(set)!);
        Rig.Host.Tap(explainer.Node);

        // Only the beginning is compared, cut to the length of the expected sentence. With a null
        // start, a tooltip that opened would make the test fail on the missing length.
        Assert.Equal(start, Rig.Open.Count == 0 ? null : Words(Tooltip)[..start!.Length]);
        Assert.Empty(Rig.TakeProblems());
    }

    [Fact]
    public void The_sentient_goods_button_knows_its_rate_by_itself()
    {
        // No set is passed to this mediator, and the whole number must read "10%" without
        // decimals.
        Play<IResourceDecayDataProvider>().Answer("GetDecayRate", 10f);

        Rig.Host.Tap(
            Rig.Place<Button>("""<Use template="Tooltips/Parts/DecayButton" with="SentientGoodsTooltipMediator" />""").Node);

        Assert.StartsWith("Sentient Goods decay every night by 10%.", Words(Tooltip));
    }
}
