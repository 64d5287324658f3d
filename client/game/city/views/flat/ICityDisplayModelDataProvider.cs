namespace Tessary.Client.Game.City.Views.Flat;

public interface ICityDisplayModelDataProvider
{
    /// <summary>Otherwise the modes that offer it show buildings as their footprints.</summary>
    bool IsInFullView();
}
