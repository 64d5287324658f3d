/*
 * Keeps the chapter icons and the slider in step with the scroll position of the tech tree. The
 * first signal that finds sections builds the bar, and later ones only refresh the icons. OnUpdate
 * moves the slider as the tree scrolls, and JumpTo scrolls the tree when the player moves the
 * slider. Both compare with currentSectionNumber, so a section that is already current triggers
 * nothing.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>Shows an icon for each chapter, and a slider that moves with the tech tree and can scroll it.</summary>
public sealed class TechTreeChapterBarMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>
    /// Distance the tree must move before the section is worked out again. After a check at -250, a
    /// position of -340 is ignored and -351 is checked.
    /// </summary>
    private const float SCROLL_BUFFER = 100;
    private const int SECTION_SLIDER_MIN_VALUE = 1;

    private readonly List<TechTreeChapterBarSectionMediator> sectionIcons = [];

    [Wired] private readonly Template sectionTemplate = null!, sliderTemplate = null!;
    [Wired] private readonly Node sectionContainer = null!, treeViewport = null!, treeContent = null!;
    [Wired] private readonly ScrollView barScrollView = null!;

    [Inject] private readonly ITechTreeSectionDataProvider sections = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider player = null!;
    [Inject] private readonly IResearchManager researchManager = null!;
    [Inject] private readonly TechTreeScrollToSectionSignal.Trigger scrollToSection = null!;

    private Slider? slider;
    private int currentSectionNumber;
    private float previousScrollViewContentPositionX;

    protected override void OnUpdate()
    {
        var x = treeContent.AnchoredPosition.X;
        if (slider is null || Math.Abs(x - previousScrollViewContentPositionX) <= SCROLL_BUFFER)
            return;
        previousScrollViewContentPositionX = x;
        // Takes the middle of the viewport as the reference point. With the content at -1000 and a
        // viewport 800 wide, this is 1400.
        var group = TechTreeHelper.DetermineFirstVisibleTechnologyGroup(Math.Abs(x) + treeViewport.Size.X / 2);
        if (sections.GetTechnologySectionWithGroupNumber(group)?.SectionNumber is not { } number
            || number == currentSectionNumber)
            return;
        // Notifying would call JumpTo, which would hide the panel and scroll the tree while the
        // player is scrolling it.
        slider.SetWithoutNotify(number);
        currentSectionNumber = number;
    }

    [Inject]
    private void Initialize(TechTreeModelInitializedSignal modelInitialized, TechTreeSectionsUpdatedSignal sectionsUpdated)
    {
        Subscribe(modelInitialized, BuildOrRefresh);
        Subscribe(sectionsUpdated, BuildOrRefresh);
    }

    /// <summary>
    /// A non-null slider marks the bar as built. An empty section list leaves it null, so the next
    /// signal tries to build again.
    /// </summary>
    private void BuildOrRefresh()
    {
        if (slider is null)
            Build(sections.GetAllSections());
        else
            sectionIcons.ForEach(icon => icon.Refresh(sections));
    }

    private void Build(IReadOnlyList<ITechTreeSection> all)
    {
        Node.SetActive(all.Count > 0);
        if (all.Count == 0)
            return;
        foreach (var section in all)
        {
            var icon = Container.Instantiate<TechTreeChapterBarSectionMediator>(sectionTemplate, sectionContainer);
            icon.SetSectionInfo(section);
            sectionIcons.Add(icon);
        }

        // Slider values are used directly as section numbers, so the sections have to be numbered
        // from 1 to their count.
        slider = Container.Instantiate<Slider>(sliderTemplate, sectionContainer);
        (slider.MinValue, slider.MaxValue) = (SECTION_SLIDER_MIN_VALUE, all.Count);
        slider.SetWithoutNotify(currentSectionNumber);
        // Attached after the range and value are set, so that the setup itself cannot trigger a
        // jump.
        slider.ValueChanged += value => JumpTo((int)value);
        // The size comparison below needs the layout to include the new icons.
        Layout.RebuildNow(Node);
        barScrollView.Enabled = barScrollView.Content.Size.X > barScrollView.Viewport.Size.X;
        // Starts the bar near the player's section: index 3 of 12 sections gives 0.25. The cast
        // prevents integer division, which would give 0.
        if (barScrollView.Enabled)
            barScrollView.NormalizedPosition = new Vector2((float)player.TechnologySectionIndex / all.Count, 0);
    }

    private void JumpTo(int number)
    {
        if (number == currentSectionNumber || sections.GetSectionByNumber(number) is null)
            return;
        // Set before the tree scrolls, so that OnUpdate sees no change when the tree reaches this
        // section.
        currentSectionNumber = number;
        researchManager.Hide();
        scrollToSection.Fire(number, false);
    }
}
