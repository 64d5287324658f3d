namespace Tessary.Client.Game.City.Entities;

/// <summary>One level of one kind of building.</summary>
public interface ICityEntityConfig
{
    ICityEntityProduction? Production { get; }
}
