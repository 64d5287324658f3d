using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Survival;

/// <summary>
/// The world dies while a window is open, before or after it has carried out what the player does there, and comes back.
/// </summary>
public sealed class KilledWorldTests
{
    private static readonly TimeSpan LongFrame = TimeSpan.FromMilliseconds(100), ShortFrame = TimeSpan.FromMilliseconds(10);

    /// <summary>How windows are opened, each with the control that does something there.</summary>
    private static readonly (Action<Mayor> Open, string Control)[] Windows =
    [
        (mayor => Enter(mayor, CityEntityType.WORKSHOP), "Produce0"),
        (mayor => Enter(mayor, CityEntityType.MANUFACTURE), "Produce0"),
        (mayor => Enter(mayor, CityEntityType.RESIDENTIAL).ClickTab("Upgrade"), "upgradeButton"),
        (mayor => Enter(mayor, CityEntityType.ACADEMY).ClickTab("CRAFTING|Crafting"), "recipeButton"),
        (mayor => Enter(mayor, CityEntityType.TRADER).ClickTab("Offers"), "acceptButton"),
        (mayor => Enter(mayor, CityEntityType.TRADER).ClickTab("Merchants"), "hireResourceCostButton"),
        (mayor => mayor.Player.Open(DialogConstants.AncientWonderRuneInsertion, mayor.Config("W_All_Spring_1")),
            "insertRuneButton"),
        (mayor => mayor.Get<OpenDialogCommand>().Execute(
            DialogConstants.CityEntityAncientWonder,
            mayor.Get<IAncientWondersDataProvider>().GetExistingAncientWonder(mayor.Config("W_Humans_Organ_1"))!,
            DialogConstants.AncientWonderOwnResearch), "spendOneKpButton"),
    ];

    [Fact]
    public void Whatever_window_is_open_the_city_becomes_the_same_as_in_a_world_that_lives_on() =>
        Assert.DoesNotContain(
            Beliefs.Differences(Play(isKilled: false), Play(isKilled: true)),

            // What the hired merchant trades by himself counts for the quests of the day on which it happens.
            difference => !difference.Contains("Type=season_pass_daily"));

    private static Dictionary<string, string> Play(bool isKilled)
    {
        using var mayor = new Mayor(StartingWorld.Advanced, keepsWorld: true);
        var client = mayor.Client;
        client.Host.FrameLength = LongFrame;
        foreach (var (number, (open, control)) in Windows.Index())
        {
            mayor.CloseGreetings();
            open(mayor);
            var button = mayor.Player.Reachable(control).Node;
            if (!isKilled)
                client.Host.Click(button);
            else if (number % 2 == 0)
                KillBefore(mayor, button);
            else
                KillAfter(mayor, button);
            client.RunUntil(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.RetryErrorPopup));
            mayor.AwaitAnswers();
            if (isKilled)
                AwaitConnection(mayor);
        }

        Assert.Empty(client.Problems);
        var now = client.Host.Clock.GetUtcNow();
        client.Host.Skip(now.Date.AddDays(2.5) - now.DateTime);
        client.Host.RunFor(5);
        var believed = Beliefs.Of(client);
        client.Restart();
        client.RunUntil(GameStateId.City);
        var held = Beliefs.Of(client);
        Assert.Equal([], Beliefs.Differences(believed, held));
        return held;
    }

    /// <summary>The world never hears of the click until it is back.</summary>
    private static void KillBefore(Mayor mayor, Node button)
    {
        mayor.Client.KillWorld();
        mayor.Client.Host.Click(button);
        mayor.Player.See(DialogConstants.RetryErrorPopup);
        mayor.Client.ReviveWorld();

        // Without this, the request would wait for the socket. On a busy machine, minutes would pass in the game until then, and
        // somebody else would have accepted the trade.
        mayor.Get<RetryAllPendingRequestsCommand>().Execute();
    }

    /// <summary>The world has done what it was asked for, but nobody hears of that.</summary>
    private static void KillAfter(Mayor mayor, Node button)
    {
        var held = mayor.Faults.Hold("/game/json");
        mayor.Client.Host.Click(button);
        mayor.Client.RunUntil(() => held.Reached.IsCompleted);
        mayor.Client.KillWorld();
        mayor.Client.ReviveWorld();
    }

    /// <summary>
    /// Waits until the client has connected to the revived world, asked for the whole city and got the answer. If the answer came
    /// during the next click, the click would be lost.
    /// </summary>
    private static void AwaitConnection(Mayor mayor)
    {
        // The client gives up connecting after ten seconds in the game. Long frames would leave a busy machine too little time.
        mayor.Client.Host.FrameLength = ShortFrame;
        mayor.Client.RunUntil(() => mayor.Faults.Seen("CityInformationService.getCulture") > 0);
        mayor.Client.Host.FrameLength = LongFrame;
        mayor.Client.Host.RunFor(1);
    }

    private static Visit Enter(Mayor mayor, CityEntityType type)
    {
        var visit = new Visit(mayor);
        visit.Open(visit.Rest(mayor.First(type)));
        mayor.Player.Until(() => !mayor.Get<ILoadingBlocker>().IsShown());
        return visit;
    }
}
