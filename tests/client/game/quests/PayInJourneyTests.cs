/*
 * Pays for a quest in two instalments through the chest popup and compares client and world
 * afterwards. PayIn opens the popup from the quest's first condition, and the test waits for the
 * progress to arrive between the payments.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships.Adventures;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class PayInJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    private TestClient Client => mayor.Client;

    /// <summary>
    /// Searches the model on each access, so waits see the current quest; it is null until one with
    /// a pay condition has arrived.
    /// </summary>
    private IQuest? Flags => Client.Get<IQuestModelDataProvider>().GetQuests().Find(quest => quest.HasPayCondition);

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void A_quest_is_paid_for_in_parts_from_its_window_and_both_sides_agree()
    {
        mayor.AwaitNoWindow();
        Client.RunUntil(() => Flags is not null);
        var (before, needed) = (mayor.Has(ResourceType.MONEY), Flags!.GetRequirements()[0].MaxProgress);

        PayIn(50);
        mayor.AwaitNoWindow();
        Client.RunUntil(() => Flags!.GetRequirements()[0].CurrentProgress == 50);
        // With 200 needed and 50 paid, 150 are missing. Typing 200 is cut to 150 by PayIn's click,
        // and the click below pays it, so the total is exactly what was needed.
        PayIn(needed);

        // That is more than is still missing. So the first click only corrects the number.
        Client.Host.RunFor(0.5);
        mayor.Player.Click("confirmButton");
        Client.RunUntil(() => Flags!.IsAccomplished);
        Assert.Equal(before - needed, mayor.Has(ResourceType.MONEY));
        mayor.ExpectTheWorldToAgree();
        Client.RunUntil(() => Flags is { IsAccomplished: true });
    }

    private void PayIn(int amount)
    {
        Client.Get<IQuestDialogDataProvider>().CreateQuestConditionViewInfosForQuestConditions(Flags!)
            .Values.First().PayInCallback!();
        // The popup must have finished animating before anything is typed or clicked.
        Client.RunUntil(
            () => mayor.Player.Window is { FinishedAnimating: true } window && window.Dialog == DialogConstants.ChestPayInPopup);
        mayor.Player.Type("amountInput", amount);
        mayor.Player.Click("confirmButton");
    }
}
