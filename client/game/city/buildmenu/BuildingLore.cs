using Tessary.Client.Engine.Input;

namespace Tessary.Client.Game.City.BuildMenu;

/// <summary>A building's description. A button shows it on top of the building's picture, and hides it again.</summary>
public sealed class BuildingLore : Component, IBackHandler
{
    [Wired] private readonly Button loreButton = null!;
    [Wired] private readonly Node loreContainer = null!;
    [Wired] private readonly Text loreText = null!;

    public void Setup(string loreDescription)
    {
        loreText.Text = loreDescription;
        loreContainer.SetActive(false);
        loreButton.RemoveAllListeners();
        loreButton.Clicked += () => loreContainer.SetActive(!loreContainer.ActiveSelf);
    }

    public bool GoBack()
    {
        if (!loreContainer.IsActiveInHierarchy)
            return false;
        loreContainer.SetActive(false);
        return true;
    }
}
