/*
 * Moves the scroll view's content so that a chosen column comes to rest near the left edge.
 * Signals lead to ScrollToTechnology or ScrollOrJumpToSection, which turn a technology or chapter
 * into an X coordinate and pass it to ScrollToPosition. That method stops earlier motion, works
 * out the target and starts the ScrollTo routine, whose handle is kept in scrolling. Column
 * positions are positive and the content moves left to reveal them, so they are negated on the
 * way.
 */
using Tessary.Client.Engine.Input;

namespace Tessary.Client.Game.Research.Tree;

/// <param name="ModifierInPercent">
/// The distance between the left edge of the view and the technology or chapter after scrolling, as a fraction of the view's
/// width.
/// </param>
public sealed record TechTreeScrollConfiguration(float ModifierInPercent, bool IsAnimated)
{
    /// <summary>
    /// In a view 1000 wide, a technology's column stops 250 from the left edge.
    /// </summary>
    public static readonly TechTreeScrollConfiguration TECHNOLOGY_ANIMATED_CONFIG = new(0.25f, true);
    public static readonly TechTreeScrollConfiguration TECHNOLOGY_CONFIG = new(0.25f, false);
    public static readonly TechTreeScrollConfiguration SECTION_ANIMATED_CONFIG = new(0.1f, true);
    public static readonly TechTreeScrollConfiguration SECTION_CONFIG = new(0.1f, false);
}

/// <summary>Scrolls the tree to the technology or chapter that the player has chosen. A touch stops the motion.</summary>
public sealed class TechTreeScrollMediator : SceneObjectWithSignalSubscriber
{
    private const float SCROLL_TO_POSITION_BUFFER = 5, Speed = 0.5f;

    [Wired] private readonly ScrollView scrollView = null!;

    [Inject] private readonly ITechTreeModelDataProvider tree = null!;
    [Inject] private readonly ITechTreeSectionDataProvider sections = null!;
    [Inject] private readonly IResearchManager researchManager = null!;
    [Inject] private readonly IInputController input = null!;
    [Inject] private readonly TechTreeScrolledToTechnologySignal.Trigger scrolledToTechnology = null!;

    /// <summary>
    /// Stays set after the routine has ended by itself, so a value here does not prove that the
    /// tree is moving.
    /// </summary>
    private Routine? scrolling;

    private Node Content => scrollView.Content;

    private float ViewportWidth => scrollView.Viewport.Size.X;

    /// <summary>Stops the scrolling that continues after the player has dragged the tree.</summary>
    public void StopScrolling() => scrollView.StopMovement();

    /// <summary>
    /// Scrolls to the chapter if <paramref name="shouldAnimate"/> is true and the chapter is next to the current one. Otherwise,
    /// jumps.
    /// </summary>
    public void ScrollOrJumpToSection(int sectionNumber, bool shouldAnimate)
    {
        if (sections.GetSectionByNumber(sectionNumber) is not { } section)
            return;
        var middle = TechTreeHelper.DetermineFirstVisibleTechnologyGroup(
            ViewportWidth / 2 + Math.Abs(Content.AnchoredPosition.X));
        var current = sections.GetTechnologySectionWithGroupNumber(middle)?.SectionNumber;
        // The subtraction comes before ??, so with no current chapter the result is 0 and the tree
        // jumps. From chapter 3, chapter 4 can be scrolled to, while 5 and 3 itself are jumped to.
        var isNeighbour = Math.Abs(sectionNumber - current ?? 0) == 1;
        ScrollToPosition(
            -TechTreeHelper.GetSectionEndPositionX(section), shouldAnimate && isNeighbour
                ? TechTreeScrollConfiguration.SECTION_ANIMATED_CONFIG
                : TechTreeScrollConfiguration.SECTION_CONFIG);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // The input is null if this object is destroyed before injection.
        input?.OnJustPressed -= OnPressed;
    }

    [Inject]
    private void Initialize(
        TechTreeScrollViewInitializedSignal viewInitialized, TechTreeTechnologyClickedSignal clicked,
        TechTreeTechnologyFocusRequestedSignal focusRequested, TechTreeScrollToSectionSignal scrollToSection)
    {
        input.OnJustPressed += OnPressed;
        Subscribe(viewInitialized, () => ScrollToTechnology(
            tree.GetScrollToTechnology() ?? tree.GetLastTechnology(), TechTreeScrollConfiguration.TECHNOLOGY_CONFIG));
        Subscribe(clicked, technology => ScrollToTechnology(technology, TechTreeScrollConfiguration.TECHNOLOGY_ANIMATED_CONFIG));
        Subscribe(focusRequested, FocusOn);
        Subscribe(scrollToSection, ScrollOrJumpToSection);
    }

    private void OnPressed(Vector2 position, bool isOverUI) => StopScrollRoutine();

    private void FocusOn(TechnologyFocusChange change)
    {
        if (tree.GetTechnologyWithId(change.TechnologyId) is not { } technology)
            return;
        ScrollToTechnology(technology, TechTreeScrollConfiguration.TECHNOLOGY_CONFIG, () =>
        {
            if (change.OpenResearchWindow)
                researchManager.Open(technology);
        });
    }

    private void ScrollToTechnology(
        ITechTreeTechnology? technology, TechTreeScrollConfiguration configuration, Action? onScrolled = null)
    {
        if (technology is null)
            return;
        var group = tree.GetGroupIndexByTechnologyId(technology.Id);
        ScrollToPosition(-TechTreeHelper.GetTechnologyGroupPositionX(group), configuration, () =>
        {
            scrolledToTechnology.Fire(technology);
            onScrolled?.Invoke();
        });
    }

    private void ScrollToPosition(float x, TechTreeScrollConfiguration configuration, Action? onScrolled = null)
    {
        // Both kinds of motion must end first, or they would go on moving the content away from
        // the new target.
        StopScrolling();
        StopScrollRoutine();
        var margin = Math.Clamp(configuration.ModifierInPercent, 0, 1) * ViewportWidth;
        // For column 0 in a view 1000 wide, x is -300 and the margin 250, so the content goes to
        // -50. In a view 1400 wide the margin is 350, and 0 keeps the content from moving right
        // past its start.
        var target = new Vector2(Math.Abs(x) < margin ? 0 : x + margin, Content.AnchoredPosition.Y);
        scrolling = StartRoutine(ScrollTo(target, configuration.IsAnimated, onScrolled));
    }

    private IEnumerator ScrollTo(Vector2 target, bool isAnimated, Action? onScrolled)
    {
        for (var progress = 0f; isAnimated && Vector2.Distance(Content.AnchoredPosition, target) > SCROLL_TO_POSITION_BUFFER;)
        {
            // The share of the remaining way grows each frame. With frames of 0.1 seconds it is
            // 0.05, 0.1 and 0.15, so of 1000 units about 727 remain after three. It reaches 1
            // after two seconds, which ends the loop at the latest then.
            progress = Math.Min(progress + Speed * Time.Delta, 1);
            Content.AnchoredPosition = Vector2.Lerp(Content.AnchoredPosition, target, progress);
            yield return null;
        }

        // Covers the last few units, or the whole way at once without animation. A routine stopped
        // earlier never gets here, so its callback does not run.
        Content.AnchoredPosition = target;
        onScrolled?.Invoke();
    }

    private void StopScrollRoutine()
    {
        scrolling?.Stop();
        scrolling = null;
    }
}
