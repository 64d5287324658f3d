using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.City.BuildMenu;

public interface IPremiumBuildingHintConfigModelGetter
{
    /// <summary>The better ones last.</summary>
    List<string> GetEntityIds(ResourceType category, int section);
}
