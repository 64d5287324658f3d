using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Quests;
using Tessary.Client.Tests.Content;
using Tessary.Client.Tests.Game;
using Tessary.World;

namespace Tessary.Client.Tests.Engine.Ui.Dialogs;

public sealed class EscapeTests
{
    [Fact]
    public void Escape_also_leaves_windows_that_bring_a_close_button_of_their_own()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        SampleAttribute.Prepare(mayor.Client);
        string[] names = ["SeasonPassQuestsOverview", "SeasonPassRewardsOverview", "Diplomacy", "DiplomacyLeavePopup",
            "TheaterZodiacReward"];
        foreach (var name in names)
        {
            var dialog = DialogConstants.GetDialogByName(name)!;
            var parameter = dialog.GetType().GenericTypeArguments is [var type]
                ? SampleAttribute.Make(type, name, mayor.Client) : null;
            SampleAttribute.Prepare(mayor.Client, name);
            mayor.Get<OpenDialogCommand>().Execute(new DialogData(dialog, parameter), null);
            mayor.Player.See(dialog);
            mayor.Client.Host.RunFor(1);

            mayor.Player.Press(Key.Escape);

            mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(dialog));
        }
    }

    [Fact]
    public void Escape_leaves_an_open_tooltip_before_the_window_around_it()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.AwaitEvent();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        mayor.Player.See(DialogConstants.TheaterZodiacMain);
        var tooltip = mayor.Client.Stage.Scenes.FindAll<EventChestTooltip>().First();
        tooltip.ShowTooltip();
        mayor.Client.Host.RunFor(1);

        mayor.Player.Press(Key.Escape);
        mayor.Player.Until(() => !tooltip.IsOpen);
        Assert.True(mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.TheaterZodiacMain));

        mayor.Player.Press(Key.Escape);
        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialog(DialogConstants.TheaterZodiacMain));
    }
    [Fact]
    public void Escape_leaves_a_quest_together_with_the_bubble_that_it_opened_by_itself()
    {
        using var mayor = new Mayor();
        mayor.AwaitNoWindow();
        var quest = mayor.Get<IQuestModelDataProvider>().GetQuests().First(quest => quest.IsOpenedForFirstTime);
        mayor.Player.Open(mayor.Get<IQuestDialogDataProvider>().GetQuestDialog(quest), quest);
        mayor.Player.Until(() => mayor.Client.Stage.Scenes.FindAll<QuestSpeechBubbleTooltip>().Any(bubble => bubble.IsOpen));

        mayor.Player.Press(Key.Escape);

        mayor.Player.Until(() => !mayor.Get<IDialogModelDataProvider>().HasOpenDialogs);
    }
}
