/*
 * Turns on helping in the model, requests the player's wonders and passes the answer to the model.
 * Helping must be on before an answer arrives, because GetCurrentPlayer returns null otherwise and
 * the data would be dropped. requestedPlayerId links the two halves: Request sets it and the
 * response handler compares with it.
 */
using Tessary.Api.Services;

namespace Tessary.Client.Game.Buildings.Wonders.Help;

public interface IAWHelpController
{
    void DisplayOtherPlayersAWHelpOption(int playerId);

    void ReloadOtherPlayerModel();

    void DisplayOtherPlayersAW(int playerId);
}

/// <summary>
/// Requests another player's wonders. Answers about players who were requested earlier are ignored, because otherwise knowledge
/// points could go to the wrong player.
/// </summary>
public sealed class AWHelpController(IAWHelpModelManipulator manipulator, IAWHelpModelDataProvider help)
    : QuorController, IAWHelpController
{
    private int requestedPlayerId;

    public void DisplayOtherPlayersAWHelpOption(int playerId)
    {
        // Fires the signal that opens the window, so this happens before the data has been
        // requested.
        manipulator.EnableHelpingOption();
        Request(playerId);
    }

    public void DisplayOtherPlayersAW(int playerId)
    {
        manipulator.ActivateHelpingOption();
        Request(playerId);
    }

    public void ReloadOtherPlayerModel()
    {
        if (help.GetCurrentPlayer() is not { } current)
            return;
        // The old data is invalidated even if no player id is known and no new request follows.
        current.Invalidate();
        if (requestedPlayerId != 0)
            Request(requestedPlayerId);
    }

    protected override void SubscribeToBus() => Subscribe<ResponseAncientWonderServiceGetOtherPlayerAncientWonders>(response =>
    {
        // If player 7 and then player 9 are requested, a late answer for 7 does not match and is
        // ignored. An answer without playerInfo gives null, which equals no id.
        if (response.ResponseData is { } data && data.playerInfo?.player_id == requestedPlayerId)
            help.GetCurrentPlayer()?.UpdateData(data);
    });

    /// <summary>
    /// 0 means that nobody has been requested, so a later reload sends nothing.
    /// </summary>
    protected override void Invalidate() => requestedPlayerId = 0;

    private void Request(int playerId)
    {
        requestedPlayerId = playerId;
        MessageBus.SendBackendMessage(new RequestAncientWonderServiceGetOtherPlayerAncientWonders(playerId));
    }
}
