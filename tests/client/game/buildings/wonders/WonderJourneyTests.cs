/*
 * Plays the wonder windows of the real client against a world in its advanced state. Each test has
 * its own Mayor, opens a window through it, clicks, and waits until the client's model or the open
 * window shows the effect. AwaitReplies stands between steps whose requests must be settled before
 * the next one. The tests compare against values read beforehand, so they do not depend on the
 * exact numbers in the starting world.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Libraries.Messaging;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Buildings.Wonders.Panel;
using Tessary.Client.Game.Research.Knowledge;
using Tessary.Client.Game.Social.Players;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

/// <summary>A player with wonders of all phases in a real world.</summary>
public sealed class WonderJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private IAncientWondersDataProvider Wonders => mayor.Get<IAncientWondersDataProvider>();

    [Fact]
    public void Runes_and_points_go_into_the_players_own_wonders()
    {
        var (organ, spring) = ("W_Humans_Organ", "W_All_Spring");
        mayor.Player.Open(DialogConstants.AncientWonderRuneInsertion, mayor.Config($"{spring}_1"));
        // Both counts are taken before the first click. The local functions fetch the phase anew
        // on every call, so later calls see the current model and not this one.
        var (runes, invested) = (Runes(), Invested());

        mayor.Player.Click("insertRuneButton");
        mayor.Player.Until(() => Runes() == runes + 1);
        mayor.Get<CloseAllDialogsCommand>().Execute();
        var wonder = Wonders.GetExistingAncientWonder(mayor.Config($"{organ}_1"))!;
        mayor.Get<OpenDialogCommand>()
            .Execute(DialogConstants.CityEntityAncientWonder, wonder, DialogConstants.AncientWonderOwnResearch);
        mayor.Player.Click("spendOneKpButton");
        mayor.Player.Until(() => Invested() == invested + 1);
        AwaitReplies();
        // These three points and the one from the click make up the invested + 4 that is expected
        // at the end.
        mayor.Get<PurchaseInstantKPForAWCommand>().Execute(
            3, new() { baseName = organ, ownerPlayerId = mayor.Get<IOwnPlayerModelDataProvider>().Id },
            Wonders.GetResearchPhase(organ)!, organ);
        AwaitReplies();

        // This restarts the client, so the counts compared afterwards come from what the world
        // sends and not from what the client assumed.
        mayor.ExpectTheWorldToAgree();
        Assert.Equal((runes + 1, invested + 4), (Runes(), Invested()));

        // The casts need the spring to be in its rune phase and the organ in its research phase. A
        // starting world with other phases would make them fail.
        int Runes() => ((IRunesPhase)Wonders.GetPhase(spring)!).NumInsertedRunes;
        int Invested() => ((IResearchPhase)Wonders.GetPhase(organ)!).InvestedKnowledgePoints;
    }

    [Fact]
    public void The_bar_takes_back_points_that_the_world_refuses()
    {
        var organ = mayor.Config("W_Humans_Organ_1");
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAncientWonder, Wonders.GetExistingAncientWonder(organ)!,
            DialogConstants.AncientWonderOwnResearch);
        mayor.Player.Reachable("spendOneKpButton");
        AwaitReplies();
        var bar = mayor.Client.Find<AncientWonderResearchMediator>().Node.Named("progressBar").GetInChildren<ProgressBar>()!;
        var invested = bar.Value;
        // A change of stock in the world can reach the client unasked, as Mayor.Provide relies on.
        // Dropping the sockets first leaves the client with its old count, so that it still lets
        // the player spend a point.
        mayor.Client.World.DropSockets();
        mayor.Client.World.Visit(
            mayor.Get<IOwnPlayerModelDataProvider>().Id,
            turn => turn.City.Stock.Add(Resources.Knowledge, -turn.City.Stock[Resources.Knowledge]));

        mayor.Player.Click("spendOneKpButton");
        // Checked before any reply is awaited: the bar runs one point ahead at once and falls back
        // only when the refusal arrives.
        Assert.Equal(invested + 1, bar.Value);
        AwaitReplies();

        Assert.Equal(invested, bar.Value);
    }

    [Fact]
    public void The_research_closes_without_a_complaint_when_the_wonder_has_risen_to_a_level_that_takes_runes()
    {
        var organ = mayor.Config("W_Humans_Organ_1");
        mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAncientWonder, Wonders.GetExistingAncientWonder(organ)!,
            DialogConstants.AncientWonderOwnResearch);
        mayor.Player.Reachable("spendOneKpButton");
        AwaitReplies();

        // The test publishes the world's message itself. It names the player and wonder of the
        // open window but carries a rune phase, which the research window cannot show.
        mayor.Get<MessageBroker>().Pub(new ResponseAncientWonderServicePhaseUpdated
        {
            ResponseData = [new RunesPhaseVO { playerId = mayor.Get<IOwnPlayerModelDataProvider>().Id,
                entityBaseName = "W_Humans_Organ" }],
        });
        mayor.Player.Until(() => !mayor.Client.Stage.Scenes.FindAll<AncientWonderResearchMediator>().Any());

        // Joining the problems makes a failed test print their text.
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    [Fact]
    public void Points_for_a_neighbours_wonder_are_listed_among_the_contributions()
    {
        IReadOnlyList<IAwContribution> contributions = [];
        // Listens before anything is given, and keeps only the latest list, since each update
        // replaces the variable.
        mayor.Get<ContributionsUpdatedSignal>().Listen(updated => contributions = updated);
        var neighbour = 1_000_000;
        // Evaluated afresh on each call. Before any neighbour has been chosen there is no current
        // player, and the result is empty.
        IEnumerable<AWHelpCardViewData> Helpable() =>
            mayor.Get<IAWHelpModelDataProvider>().GetCurrentPlayer()?.GetAncientWonders().Where(card => card.CanContribute) ?? [];
        // Tries neighbours from id 1,000,001 upwards until one has a wonder that takes
        // contributions. The id is raised before use, so afterwards it still names the neighbour
        // that matched.
        while (!Helpable().Any())
        {
            mayor.Get<DisplayAWHelpOptionCommand>().Execute(++neighbour);
            // Without this wait the loop would judge a neighbour whose wonders have not arrived,
            // and pass over a suitable one.
            mayor.Player.Until(() => mayor.Get<IAWHelpModelDataProvider>().GetCurrentPlayer()!.IsInitialized);
        }

        mayor.Player.Open(DialogConstants.CityEntityOtherAncientWonder, Helpable().First().AncientWonderConfig);
        mayor.Player.Click("spendOneKpButton");
        mayor.Player.Until(() => mayor.Player.CanUse("spendOneKpButton"));
        AwaitReplies();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.AllAncientWonders, DialogConstants.AncientWondersContributions);
        mayor.Player.See(DialogConstants.AllAncientWonders);
        mayor.Player.Until(() => contributions.Any(given => given.Owner.Id == neighbour));
        mayor.Client.Host.Click(mayor.Client.Stage.Scenes.FindAll<AncientWonderContributionListEntryView>().First().Node);
        mayor.Player.Reachable("messageButton");

        // The list of contributions and the help model are filled separately, so the row with the
        // single point is awaited here as well.
        mayor.Player.Until(
            () => Helpable().Any(card => ((IResearchPhase)card.Phase!).Contributions.Any(row => row.KnowledgePoints == 1)));
        Assert.Equal(1, contributions.Single(given => given.Owner.Id == neighbour).ContributedKPs);
        Assert.Equal("", string.Join('\n', mayor.Client.Problems));
    }

    public void Dispose() => mayor.Dispose();

    /// <summary>Requests may overtake each other on their way.</summary>
    private void AwaitReplies()
    {
        // Right after a click the poster may be idle because nothing has left yet, so some time
        // passes before the check. The run after it lets the client act on the last reply.
        mayor.Client.Host.RunFor(1);
        mayor.Client.RunUntil(() => mayor.Client.Stage.Get<HttpPoster>().IsIdle);
        mayor.Client.Host.RunFor(1);
    }
}
