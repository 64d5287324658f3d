using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Hud.Players;

/// <summary>The player's own picture and name.</summary>
public sealed class PlayerPortraitMediator : BasePlayerPortraitMediator
{
    [Wired]
    private readonly Text? cityNameText;

    private IOwnPlayerModelDataProvider player = null!;

    protected override void OnStart() => Refresh();

    [Inject]
    private void Initialize(IOwnPlayerModelDataProvider player, PlayerModelUpdatedSignal updated)
    {
        this.player = player;
        Subscribe(updated, Refresh);
    }

    private void Refresh()
    {
        if (player.Id == 0)
            return;
        SetPlayerNameText(player.Username);
        SetPortraitSprite(player.PortraitId);
        cityNameText?.Text = player.CityName;
    }
}
