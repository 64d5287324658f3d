using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>The button in a member's row for helping with that member's ancient wonders.</summary>
public sealed class OwnGuildMemberAWHelpMediator : BaseGuildMemberListView
{
    [Wired] private readonly Node wonderButtonContainer = null!;
    [Wired] private readonly SimpleButtonComponent wonderButton = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly DisplayAWHelpOptionCommand displayWonders = null!;

    public override void Setup(IGuildMember guildMember, Action<IGuildMember, Node>? rowClickAction, IGuild guild)
    {
        wonderButtonContainer.SetActive(wonders.ShouldShowAncientWonderHelp());
        wonderButton.Node.SetActive(guildMember.Id != ownPlayer.Id);
        wonderButton.SetButtonActive(guildMember.HasAncientWonder);
        wonderButton.OverwriteOnClickListener(() => displayWonders.Execute(guildMember.Id));
    }
}
