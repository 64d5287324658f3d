using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>The headline of the member list. Its column for wonders appears once the player can help with them.</summary>
public sealed class OwnGuildMemberListHeadlineMediator : Component
{
    [Wired] private readonly Node wonderColumn = null!;

    [Inject]
    private void Initialize(IAncientWondersDataProvider wonders) => wonderColumn.SetActive(wonders.ShouldShowAncientWonderHelp());
}
