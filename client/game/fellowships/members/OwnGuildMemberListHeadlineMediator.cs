using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>The header row of the member list. Has a column for ancient wonders if the player can help with wonders.</summary>
public sealed class OwnGuildMemberListHeadlineMediator : Component
{
    [Wired] private readonly Node wonderColumn = null!;

    [Inject]
    private void Initialize(IAncientWondersDataProvider wonders) => wonderColumn.SetActive(wonders.ShouldShowAncientWonderHelp());
}
