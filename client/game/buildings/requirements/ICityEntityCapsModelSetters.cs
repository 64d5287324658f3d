namespace Tessary.Client.Game.Buildings.Requirements;

public interface ICityEntityCapsModelSetters
{
    /// <param name="caps">By base name.</param>
    void SetCityEntityCaps(IReadOnlyDictionary<string, int> caps);
}
