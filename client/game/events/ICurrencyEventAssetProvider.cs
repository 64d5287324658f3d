namespace Tessary.Client.Game.Events;

public interface IEventAssetProvider
{
    ICurrencyEventAssetMapping? GetEventAssetMapping();
}

/// <summary>Gives the mapping of the currency event that has begun or runs.</summary>
public interface ICurrencyEventAssetProvider : IEventAssetProvider;
