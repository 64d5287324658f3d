/*
 * Gives a prize its locked or normal look, with one flag driving both the desaturation and the
 * overlay so they always agree.
 */
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.Events.RoyalPass;

public sealed class RoyalPassPrizeStepLockedComponent : Component
{
    [Wired] private readonly DesaturateShaderGroup desaturation = null!;
    [Wired] private readonly Node lockedOverlay = null!;

    public void SetLocked(bool isLocked)
    {
        desaturation.Desaturate(isLocked);
        lockedOverlay.SetActive(isLocked);
    }
}
