namespace Tessary.Client.Game.City.Streets;

/// <summary>The placed streets of the own city.</summary>
public interface IOwnStreetsModel : IStreetPlacementModel;
