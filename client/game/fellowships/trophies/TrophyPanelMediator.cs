namespace Tessary.Client.Game.Fellowships.Trophies;

/// <summary>
/// Shows the trophies of a fellowship, sorted by type and level. The panel is hidden if the fellowship has no trophies.
/// </summary>
public sealed class TrophyPanelMediator : Component
{
    [Wired] private readonly TrophyPanelView trophyPanelView = null!;
    [Wired] private readonly TrophyType[] trophyTypes = [];

    [Inject] private readonly ITrophySpriteResolver sprites = null!;
    [Inject] private readonly ITrophyModelDataProvider configs = null!;

    public void UpdateTrophies(IGuild guild)
    {
        var hasTrophies = guild.Trophies.Sum(trophy => trophy.Amount) > 0;
        trophyPanelView.SetActive(hasTrophies);
        if (!hasTrophies)
            return;
        trophyPanelView.RemoveAllTrophies();
        foreach (var type in trophyTypes)
        {
            foreach (var config in configs.GetOrderedTrophyConfigs(type))
            {
                if (guild.Trophies.FirstOrDefault(trophy => trophy.Id == config.Id) is { Amount: not 0 and var amount })
                    trophyPanelView.AddTrophy(sprites.GetTrophySprite(config.Id), amount, config, type);
            }
        }
    }
}
