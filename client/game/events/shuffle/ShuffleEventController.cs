/*
 * Turns the shuffle commands into server requests and passes the answers on. Answers that carry a
 * board go through Show, which drops overtaken ones and stores the rest in the model. An opened
 * package fires a signal with its rewards instead. The flag for a package being opened is set
 * before the request and cleared by the answer or when the request is taken back.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Events.Shuffle;

/// <summary>Opens a package. The argument is the package's position on the board.</summary>
public sealed class OpenShufflePackageCommand : Command<int>;

public sealed class GetShuffleEventOverviewCommand : Command;

public sealed class ShuffleEventDoShuffleCommand : Command;

/// <summary>The server has sent a new state of the board.</summary>
public sealed class ShuffleEventUpdatedSignal : Signal<ShuffleEventUpdatedSignal>;

/// <summary>Sends the player's actions to the server, which alone knows what the packages contain.</summary>
public sealed class ShuffleEventController(
    IShuffleEventManipulator board, IDefaultRewardVOConverter converter, ChestOpenedAndCollectedSignal.Trigger openedAndCollected)
    : QuorController
{
    /// <summary>
    /// Shared by the three kinds of answer that carry a board, so that a late overview cannot
    /// replace the board of a newer shuffle.
    /// </summary>
    private readonly AnswerOrder boards = new();

    public void SendOpenPackage(int presentIndex)
    {
        board.SetIsPackageBeingOpened(true);
        Send(new RequestShuffleEventServiceOpenPackage(presentIndex));
    }

    /// <summary>
    /// Does not go through Send, whose take-back step calls this method: a failing overview could
    /// otherwise keep requesting itself.
    /// </summary>
    public void GetShuffleEventOverview() => MessageBus.SendBackendMessage(
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS, new RequestShuffleEventServiceGetOverview());

    public void Shuffle() => Send(new RequestShuffleEventServiceShuffle());

    protected override void Invalidate() => boards.Reset();

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseShuffleEventServiceShuffle>(response => Show(response, response.ResponseData));
        Subscribe<ResponseShuffleEventServiceGetOverview>(response => Show(response, response.ResponseData));
        Subscribe<ResponseShuffleEventServiceUpdateShuffleEvent>(response => Show(response, response.ResponseData));
        Subscribe<ResponseShuffleEventServiceOpenPackage>(response =>
        {
            // Cleared before the signal fires, so that its listeners no longer see a package being
            // opened.
            board.SetIsPackageBeingOpened(false);
            openedAndCollected.Fire(null, new ChestRewardGroup(response.ResponseData, converter));
        });
    }

    private void Send(ServerRequest request) => SendOrTakeBack(
        request,
        () =>
        {
            // Harmless for a shuffle, which never set the flag. The overview then replaces
            // whatever the views show with the server's board.
            board.SetIsPackageBeingOpened(false);
            GetShuffleEventOverview();
        },
        BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS);

    private void Show(ServerResponse response, Api.Records.ShuffleEventVO vo)
    {
        if (boards.IsOvertaken(response))
            return;
        boards.Accept(response);
        board.SetCurrentShuffleEventData(vo);
    }
}
