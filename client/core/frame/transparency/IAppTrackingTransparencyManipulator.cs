/*
 * Write access to what the game remembers about the prompt and its status.
 */
namespace Tessary.Client.Core.Frame.Transparency;

public interface IAppTrackingTransparencyManipulator
{
    void SetTrackingAuthorizationShown();

    void SetLastKnownAppTrackingStatus(AppTrackingTransparencyStatus status);
}
