using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Game.Research.Tree;

/// <summary>A chapter's icon in the chapter bar, grey while the chapter is locked. A click scrolls to the chapter.</summary>
public sealed class TechTreeChapterBarSectionMediator : Component
{
    [Wired] private readonly Image icon = null!;
    [Wired] private readonly DesaturateShaderGroup iconGroup = null!;
    [Wired] private readonly Button button = null!;

    [Inject] private readonly ITechnologySectionSpriteProvider sprites = null!;
    [Inject] private readonly IResearchManager researchManager = null!;
    [Inject] private readonly TechTreeScrollToSectionSignal.Trigger scrollToSection = null!;

    private ITechTreeSection section = null!;

    public void SetSectionInfo(ITechTreeSection shown)
    {
        section = shown;
        icon.Sprite = sprites.GetSmallSpriteForSection(section.SectionNumber);
        iconGroup.Desaturate(section.IsLocked);
    }

    /// <summary>Fetches the section again, because the tree replaces all its section objects whenever a gate opens.</summary>
    public void Refresh(ITechTreeSectionDataProvider sections)
    {
        section = sections.GetSectionByNumber(section.SectionNumber) ?? section;
        iconGroup.Desaturate(section.IsLocked);
    }

    protected override void OnStart() => button.Clicked += () =>
    {
        researchManager.Hide();
        scrollToSection.Fire(section.SectionNumber, true);
    };
}
