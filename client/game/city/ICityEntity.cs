namespace Tessary.Client.Game.City;

/// <summary>Something that stands in a city.</summary>
public interface ICityEntity;
