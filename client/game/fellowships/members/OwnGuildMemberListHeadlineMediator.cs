using Tessary.Client.Game.Buildings.Wonders;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>Keeps the headline above its columns: the rows have one for wonders as soon as the player may help them.</summary>
public sealed class OwnGuildMemberListHeadlineMediator : Component
{
    [Wired] private readonly Node wonderColumn = null!;

    [Inject]
    private void Initialize(IAncientWondersDataProvider wonders) => wonderColumn.SetActive(wonders.ShouldShowAncientWonderHelp());
}
