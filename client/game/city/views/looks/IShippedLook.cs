using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// Puts the right pictures into the view of a building or street. Many buildings share one template, which has no pictures
/// itself.
/// </summary>
public interface IShippedLook
{
    /// <summary>Puts the pictures into the view, whose <see cref="CityEntityView.CityEntity"/> must already be set.</summary>
    void Dress(CityEntityView view, AssetResolution resolution);
}
