using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>On a template that serves many entities: puts the right pictures into a copy of it.</summary>
public interface IShippedLook
{
    /// <summary>The view has its entity by then.</summary>
    void Dress(CityEntityView view, AssetResolution resolution);
}
