namespace Tessary.Client.Game.Spire.Chests;

public sealed class SpireMysteryChestView : Component
{
    /// <summary>The animator uses the numbers of these values.</summary>
    public enum MysteryChestViewState
    {
        Locked,
        Unlocked,

        /// <summary>The player has clicked the chest, and the server has not answered yet.</summary>
        Pending,
        Hidden,
    }

    [Wired] private readonly Animator animator = null!;
    [Wired] private readonly Image openChestImage = null!, closedChestImage = null!;
    [Wired] private readonly Button chestButton = null!, closedChestButton = null!;

    public event Action? OnClick;

    /// <param name="isInitial">Shows the state without an animation.</param>
    public void SetState(MysteryChestViewState newState, bool isInitial)
    {
        if (isInitial)
            animator.SetInt("InitialViewState", (int)newState);
        animator.SetInt("ViewState", (int)newState);
    }

    public void SetChestSprites(Sprite? openChestSprite, Sprite? closedChestSprite)
    {
        openChestImage.Sprite = openChestSprite;
        closedChestImage.Sprite = closedChestSprite;
    }

    protected override void OnWake()
    {
        chestButton.Clicked += () => OnClick?.Invoke();
        closedChestButton.Clicked += () => OnClick?.Invoke();
    }
}
