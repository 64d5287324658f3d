namespace Tessary.Client.Game.Social.Crm;

[Unbuilt]
public interface ICrmModelDataProvider
{
    /// <summary>Whether other games may be advertised, and the pictures for it are there.</summary>
    bool CanDisplayCrossSelling();
}
