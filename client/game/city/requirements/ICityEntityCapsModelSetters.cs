namespace Tessary.Client.Game.City.Requirements;

public interface ICityEntityCapsModelSetters
{
    /// <param name="caps">By base name.</param>
    void SetCityEntityCaps(IReadOnlyDictionary<string, int> caps);
}
