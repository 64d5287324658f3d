using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Shop.Marketing;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Comes home to what the world has to say, in a real world.</summary>
public sealed class InterstitialJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    [Fact]
    public void Each_message_is_told_once_and_leads_where_it_says()
    {
        GoOutAndBack();
        Await(DialogConstants.CrmInterstitialScreen);
        Assert.Contains(mayor.Client.Stage.Scenes.FindAll<CrmScreenCountdown>(), countdown => countdown.Node.IsActiveInHierarchy);
        mayor.Player.Photograph("interstitial-screen");
        mayor.Player.Click("first");
        mayor.Player.See(DialogConstants.InGameOffers);
        mayor.Get<CloseCurrentDialogCommand>().Execute();

        GoOutAndBack();
        Await(DialogConstants.CrmInterstitial);
        mayor.Player.Photograph("interstitial-picture");
        mayor.Get<CloseCurrentDialogCommand>().Execute();

        GoOutAndBack();
        mayor.Client.Host.RunFor(5);
        Assert.Null(mayor.Get<ICrmModelDataProvider>().GetNextValidInterstitial(CrmDisplayPoint.BACK_TO_CITY));
    }

    public void Dispose() => mayor.Dispose();

    /// <summary>Closes the introductions that come first.</summary>
    private void Await(DialogBase window) => mayor.Player.Until(() =>
    {
        if (mayor.Get<IDialogModelDataProvider>().HasOpenDialog(window))
            return true;
        mayor.Get<CloseCurrentDialogCommand>().Execute();
        return false;
    });

    private void GoOutAndBack()
    {
        foreach (var state in (GameStateId[])[GameStateId.WorldMap, GameStateId.City])
        {
            mayor.Get<OpenGameStateCommand>().Execute(state);
            mayor.Player.Reach(state);
        }
    }
}
