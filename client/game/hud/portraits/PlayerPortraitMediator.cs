using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Hud.Portraits;

/// <summary>The player's own picture and name.</summary>
public sealed class PlayerPortraitMediator : BasePlayerPortraitMediator
{
    [Wired] private readonly Text? cityNameText;

    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private IOwnPlayerModelDataProvider player = null!;

    [Callable]
    public void OpenProfile() => openDialog.Execute(DialogConstants.PlayerPortraitSelection);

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
