/*
 * Follows a normal quest from its window through the warning about a full store to the reward
 * screen. Both must name the amount that still fits, and the money must end exactly at the cap.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Players;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class FullStoreQuestTests
{
    [Fact]
    public void A_quest_brings_what_the_question_and_the_window_after_it_say()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        var cap = mayor.Get<IResourceModelDataProvider>().GetCapForResource(ResourceType.MONEY)!.Value;
        // Leaves room for exactly 123. With a cap of 1000 and 400 in stock, 477 are granted, which
        // makes 877.
        mayor.Grant(ResourceType.MONEY, cap - 123 - mayor.Has(ResourceType.MONEY));
        // The counts are raised in the world, not in the client, so the test must wait until the
        // client sees an accomplished quest.
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
            turn.City.Quests.ForEach(quest => quest.Counts = quest.Counts.ConvertAll(_ => 1_000_000)));
        IQuest? Done() =>
            mayor.Get<IQuestModelDataProvider>().GetQuests().Find(quest => quest is { IsAccomplished: true, Type: "normal" });
        mayor.Client.RunUntil(() => Done() is not null);

        mayor.Player.Open(mayor.Get<IQuestDialogDataProvider>().GetQuestDialog(Done()!), Done()!);
        mayor.Player.Click("greenButton");
        mayor.Player.See(DialogConstants.ConfirmationPopup);
        Assert.True(mayor.Player.Reads("You will only get 123 of "));
        mayor.Player.Click("accept");

        mayor.Player.See(DialogConstants.RewardScreen);
        Assert.True(mayor.Player.Reads("x123"));
        mayor.Client.RunUntil(() => mayor.Has(ResourceType.MONEY) == cap);
    }
}
