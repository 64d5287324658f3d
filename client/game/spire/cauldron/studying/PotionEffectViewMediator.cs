/*
 * Draws one tile from an effect's state. SetPotion stores the effect, derives the icon,
 * transparency, progress and label from it, and attaches the click handler; SetSelected changes
 * the selection mark separately. The owner of the list decides what a click does and reads the
 * state back through GetCurrentState.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Progress;

namespace Tessary.Client.Game.Spire.Cauldron.Studying;

/// <summary>The tile of one potion effect.</summary>
public sealed class PotionEffectViewMediator : Component
{
    [Wired] private readonly Image selector = null!, effectIcon = null!, viewBackground = null!, progressBarInfoIcon = null!;
    [Wired] private readonly Button clickArea = null!;
    [Wired] private readonly DesaturateShaderGroup effectIconDesaturateShaderGroup = null!;
    [Wired] private readonly float emptyAlphaValue;
    [Wired] private readonly ProgressBar witchPointProgressBar = null!;
    [Wired] private readonly Sprite levelIcon = null!, researchDiplomaIcon = null!;
    [Wired] private readonly Text progressBarInfoText = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ICauldronSpriteResolver sprites = null!;

    private FontColors Colors => settings.GetFontColors() ?? new FontColors();

    /// <summary>
    /// Null until SetPotion has run, so GetCurrentState must not be called before.
    /// </summary>
    public IPotionEffect PotionEffect { get; private set; } = null!;

    public void SetPotion(IPotionEffect effect, Action onClick)
    {
        PotionEffect = effect;
        var isEmpty = effect.State is PotionEffectState.Locked or PotionEffectState.Unknown;
        if (effect.State == PotionEffectState.Unknown)
            ErrorTracking.RecordException("UnknownPotionEffectState", $"The state of potion {effect.Id} is unknown.");
        // An unknown state also counts as empty, but the background takes emptyAlphaValue only for
        // a locked one.
        viewBackground.Color = viewBackground.Color with { A = effect.State == PotionEffectState.Locked ? emptyAlphaValue : 1 };
        effectIcon.Node.SetActive(!isEmpty);
        effectIcon.Sprite = isEmpty ? null : sprites.GetPotionEffectIcon(effect.IconId);
        effectIconDesaturateShaderGroup.Desaturate(effect.State == PotionEffectState.Teased);
        witchPointProgressBar.Node.SetActive(!isEmpty);
        // The bar gets a share between empty and full. The cast forces a fraction, so 30 of 120
        // points give 0.25.
        witchPointProgressBar.Value = effect.State switch
        {
            PotionEffectState.MaxedOut => 1,
            PotionEffectState.Unlocked => (float)effect.WitchPointsInvested / effect.TotalWitchPointsNeededForUpgrade,
            _ => 0,
        };
        var isTeased = effect.State == PotionEffectState.Teased;
        progressBarInfoIcon.Sprite = isEmpty ? null : isTeased ? researchDiplomaIcon : levelIcon;
        // A teased tile shows the diplomas it requires, an unlocked or maxed-out one its level.
        progressBarInfoText.Text = isEmpty ? "" : $"{(isTeased ? effect.ResearchDiplomasRequired : effect.Level)}";
        progressBarInfoText.Color = isTeased ? Colors.BrightNegative : Colors.White;
        // Removes the handler of an earlier call, so that one click does not run both.
        clickArea.RemoveAllListeners();
        clickArea.Clicked += onClick;
    }

    /// <summary>
    /// Works through alpha alone, so the selector's node stays as active as it was.
    /// </summary>
    public void SetSelected(bool selected) => selector.Color = Color.White with { A = selected ? 1 : 0 };

    public PotionEffectState GetCurrentState() => PotionEffect.State;
}
