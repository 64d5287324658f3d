using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Foreign;

/// <summary>The window of a fellowship that is not the player's. Shows known data until the server has sent the latest.</summary>
public sealed class ForeignGuildWindowMediator : AbstractWindowLoadingMediator<IGuild>
{
    [Inject] private readonly LoadGuildCommand loadGuild = null!;
    [Inject] private readonly IForeignGuildsDataProvider foreignGuilds = null!;

    private IGuildInfo Shown => (IGuildInfo)DialogData.DialogParams!;

    protected override void StartLoadingData()
    {
        if (foreignGuilds.GetForeignGuild(Shown.Id) is { } known)
            NotifyDataUpdated(known);
        loadGuild.Execute(Shown);
    }

    [Inject]
    private void Initialize(ForeignGuildsUpdatedSignal updated) => Subscribe(updated, guild =>
    {
        if (guild.Id == Shown.Id)
            NotifyDataUpdated(guild);
    });
}
