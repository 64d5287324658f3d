namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>A component whose texts are updated after each change of language, even while the component is inactive.</summary>
public interface ILocalizedComponent
{
    void UpdateComponent();
}
