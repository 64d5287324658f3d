/*
 * Opens and closes a fan of action buttons. Configure sets the actions and works out where each
 * visible button goes, Show moves the buttons from spawnPosition to those places, and Hide moves
 * them back and then switches the node off. An OpenFan object, fetched from the stage, remembers
 * which fan is open, and Show closes that one before it registers its own. runningTweens holds the
 * current animations, which are killed before the opposite movement starts.
 */
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A fan of buttons for what the player can do with a neighbour. Opening one neighbour's fan closes any other.</summary>
public sealed class WorldMapPlayerButtonsMediator : Component, IBackHandler
{
    private const float ANIMATION_DURATION = 0.2f;

    [Wired] private readonly Button guildButton = null!, visitButton = null!, nhButton = null!, messageButton = null!;
    [Wired] private readonly Button ancientWonderHelpButton = null!;
    [Wired] private readonly Image nhImage = null!, background = null!;
    [Wired] private readonly Sprite nhPossibleSprite = null!, nhNotPossibleSprite = null!;
    [Wired] private readonly Node spawnPosition = null!;

    private readonly List<Tween> runningTweens = [];
    private List<(Button Button, Vector2 Place)> fan = [];
    private bool isShown;

    private OpenFan Opened => Stage.Get<OpenFan>();

    /// <summary>Sets what the buttons do. A button whose action is null is hidden.</summary>
    public void Configure(Action visit, Action? help, Action? guild, Action? message, Action? wonders)
    {
        (Button Button, Action? Action)[] all =
            [(guildButton, guild), (nhButton, help), (visitButton, visit), (messageButton, message),
                (ancientWonderHelpButton, wonders)];
        foreach (var (button, action) in all)
        {
            button.Node.SetActive(action is not null);
            // Drops the former action, so that one click does not run both after a second
            // Configure.
            button.RemoveAllListeners();
            button.Clicked += action;
        }

        // The places of all buttons form an arc. If some buttons are hidden, the remaining ones are centred on the arc.
        var shown = Array.FindAll(all, each => each.Action is not null);
        // With 4 of 5 buttons shown, gap is 0.5, so the first one goes halfway between places 0
        // and 1. With 3 shown, gap is 1 and the first one takes place 1 exactly.
        var gap = (all.Length - shown.Length) / 2f;
        fan = [.. shown.Select((each, index) => (each.Button, Vector2.Lerp(
            all[(int)gap + index].Button.Node.LocalPosition, all[(int)MathF.Ceiling(gap) + index].Button.Node.LocalPosition,
            gap % 1)))];
    }

    public void SetNhPossible(bool isPossible)
    {
        nhButton.Interactable = isPossible;
        nhImage.Sprite = isPossible ? nhPossibleSprite : nhNotPossibleSprite;
    }

    public void SetGuildButtonActive(bool isActive) => SetActive(guildButton, isActive);

    public void SetHasAncientWonder(bool hasWonder) => SetActive(ancientWonderHelpButton, hasWonder);

    public void Show()
    {
        if (isShown)
            return;
        Node.SetActive(true);
        // Has to come before the next line, which overwrites the reference to the other fan.
        Opened.Buttons?.Hide();
        Opened.Buttons = this;
        isShown = true;
        // A closing animation may still be running, and its end would switch the node off while
        // the fan is open.
        KillTweens();
        var centre = spawnPosition.LocalPosition;
        foreach (var (button, place) in fan)
        {
            button.Node.LocalPosition = centre;
            button.Node.LocalScale = Vector2.Zero;
            Move(button.Node, place, 1);
        }

        background.Color = background.Color.WithAlpha(0);
        runningTweens.Add(Fade(1));
    }

    public void Hide()
    {
        if (!isShown)
            return;
        // Has to run before the closing tweens are added, because it kills every tween in the
        // list.
        Forget();
        foreach (var (button, _) in fan)
            Move(button.Node, spawnPosition.LocalPosition, 0);
        // The node stays active until the fade ends, or the closing animation would not be seen.
        runningTweens.Add(Fade(0).OnComplete(() => Node.SetActive(false)));
    }

    /// <summary>
    /// Returns true only if it closed an open fan. During the fade-out isShown is already false, so
    /// a second call returns false.
    /// </summary>
    public bool GoBack()
    {
        if (!isShown)
            return false;
        Hide();
        return true;
    }

    /// <summary>Hides the buttons without an animation.</summary>
    public void HideAtOnce()
    {
        // Runs without checking isShown, so it also cuts short a closing animation.
        Forget();
        Node.SetActive(false);
    }

    /// <summary>
    /// Otherwise the stage would keep a destroyed fan as the open one, and the next Show would call
    /// Hide on it.
    /// </summary>
    protected override void OnDestroy() => Forget();

    /// <summary>
    /// Greys the button out but leaves its node active, so the other buttons keep their places,
    /// unlike with a null action in Configure. A button without a shader group only stops reacting.
    /// </summary>
    private static void SetActive(Button button, bool isActive)
    {
        button.Interactable = isActive;
        button.Node.Get<DesaturateShaderGroup>()?.Desaturate(!isActive);
    }

    private void Forget()
    {
        isShown = false;
        KillTweens();
        // HideAtOnce and OnDestroy can run while another fan is open, and that fan's entry has to
        // stay.
        if (Opened.Buttons == this)
            Opened.Buttons = null;
    }

    private void Move(Node button, Vector2 place, float scale)
    {
        runningTweens.Add(button.TweenLocalPosition(place, ANIMATION_DURATION).WithEase(Ease.OutBack));
        runningTweens.Add(button.TweenScale(new Vector2(scale), ANIMATION_DURATION));
    }

    private Tween Fade(float alpha) => Tween.To(
        () => background.Color.A, value => background.Color = background.Color.WithAlpha(value), alpha, ANIMATION_DURATION)
            .For(this);

    private void KillTweens()
    {
        runningTweens.ForEach(tween => tween.Kill());
        runningTweens.Clear();
    }

    private sealed class OpenFan
    {
        public WorldMapPlayerButtonsMediator? Buttons { get; set; }
    }
}
