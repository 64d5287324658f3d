using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// A component of a template that many entities share. It puts the pictures of one entity into a view made from that template.
/// </summary>
public interface IShippedLook
{
    /// <summary>Puts the pictures into the view, whose <see cref="CityEntityView.CityEntity"/> must already be set.</summary>
    void Dress(CityEntityView view, AssetResolution resolution);
}
