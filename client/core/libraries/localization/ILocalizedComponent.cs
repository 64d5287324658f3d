namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>A component that is brought up to date after each change of language, whether it is active or not.</summary>
public interface ILocalizedComponent
{
    void UpdateComponent();
}
