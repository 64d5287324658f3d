using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Events.Challenges;
using Tessary.Client.Game.Hud.Events;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Tests.Content;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class ChallengeJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    private IChallengeEventDataProvider Challenge => Client.Get<IChallengeEventDataProvider>();

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void Spells_and_supplies_earn_medals_and_a_milestone_its_reward()
    {
        Begin(Client);
        mayor.AwaitNoWindow();
        Client.RunUntil(() => Client.Stage.Scenes.FindAll<ChallengeEventButtonMediator>().Any());
        var spell = Client.Get<ISpellsModelDataProvider>().GetSpellById(ResourceType.SPELL_KNOWLEDGE_BOOST.GetName())!;
        Client.World.Grant(Client.Get<IOwnPlayerModelDataProvider>().Id, spell.Id, 2);

        Client.Get<CastSpellCommand>().Execute(spell);
        Client.Get<CastSpellCommand>().Execute(spell);
        Client.RunUntil(() => Client.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.RewardScreen));
        Client.RunUntil(() => Challenge.GetCurrentMedalAmount() == 2 * Challenge.GetSpellSlot(spell)!.Medals);

        Assert.Equal(Challenge.GetActiveEventConfig()!.Milestones[0], Challenge.GetHighestEarnedMilestone());
        Client.Get<CloseAllDialogsCommand>().Execute();
        Client.RunUntil(() => !Client.Get<IDialogModelDataProvider>().HasOpenDialogs);

        var workshop = mayor.First(CityEntityType.WORKSHOP);
        mayor.Wait(86_400);
        mayor.Collect(workshop);
        Client.Host.RunFor(2);
        var (product, before) = (workshop.CityEntityConfig.Production!.Products[1], Challenge.GetCurrentMedalAmount());
        Client.Get<CityProductionStartProductionCommand>().Execute(workshop, product.OptionId, 1, null);
        mayor.AwaitAnswers();
        Client.Host.RunFor(2);
        mayor.Wait(product.ProductionTime + 1);
        mayor.Collect(workshop);

        Client.RunUntil(
            () => Challenge.GetCurrentMedalAmount() == before
            + Challenge.GetProductionSlot(workshop.CityEntityConfig, product)!.Medals);
        Assert.True(Client.Problems.Count == 0, string.Join("\n", Client.Problems));
    }

    [Fact]
    public void Of_several_milestones_at_once_each_tells_its_reward()
    {
        Begin(Client);
        mayor.AwaitNoWindow();
        var spell = Client.Get<ISpellsModelDataProvider>().GetSpellById(ResourceType.SPELL_KNOWLEDGE_BOOST.GetName())!;
        Client.World.Grant(Client.Get<IOwnPlayerModelDataProvider>().Id, spell.Id, 10);
        for (var i = 0; i < 10; i++)
            Client.Get<CastSpellCommand>().Execute(spell);
        Client.RunUntil(() => Challenge.GetCurrentMedalAmount() == 10 * Challenge.GetSpellSlot(spell)!.Medals);
        Client.Host.RunFor(1);

        var told = new HashSet<object?>();
        for (; mayor.Player.Window is { } window; Client.Host.RunFor(1))
        {
            told.Add(window.DialogParams as MilestoneRewardScreenInfo);
            Client.Get<CloseDialogCommand>().Execute(window);
        }

        var reached = Challenge.GetActiveEventConfig()!.Milestones.Count(
            each => each.EffortNeeded <= Challenge.GetCurrentMedalAmount());
        Assert.True(reached > 1);
        Assert.Equal(reached, told.Count(each => each is not null));
    }

    [Sample("ThresholdEvent")]
    internal static void Begin(TestClient client)
    {
        var challenge = client.Get<IChallengeEventDataProvider>();
        if (challenge.IsEventActive())
            return;
        var events = client.Get<ISeasonalEventsModelDataProvider>();
        client.RunUntil(() => events.GetRunningOrUpcomingSeasonalEventByType(SeasonalEventType.CHALLENGE_EVENT) is not null
            || events.GetSeasonalEventsByType(SeasonalEventType.CHALLENGE_EVENT).Count > 0);
        client.Get<StartSeasonalEventCommand>().Execute(events.GetSeasonalEventsByType(SeasonalEventType.CHALLENGE_EVENT)[0]);
        client.RunUntil(challenge.IsEventActive);
    }
}
