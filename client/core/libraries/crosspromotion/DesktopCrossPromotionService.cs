namespace Tessary.Client.Core.Libraries.CrossPromotion;

/// <summary>A desktop shares no id between programs, so this installation's own stands for the player.</summary>
public sealed class DesktopCrossPromotionService : INativeCrossPromotionService
{
    public void RequestVendorID(Action<string> answer) => answer(InstallIdHelper.InstallId ?? "");
}
