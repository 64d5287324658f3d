using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships.Editing;

/// <summary>A row of colours from which the player chooses one.</summary>
public sealed class GuildColorView : Component
{
    [Wired] private readonly Node colors = null!;
    [Wired] private readonly Template toggleTemplate = null!;
    [Wired] private readonly ToggleGroup group = null!;

    private readonly List<GuildSingleColorView> views = [];
    private Action? changeListener;

    public void SetColors(IEnumerable<GuildBannerColor> allColors, GuildBannerColors? looks)
    {
        colors.RemoveAllChildren();
        views.Clear();
        foreach (var color in allColors)
        {
            var view = toggleTemplate.Instantiate(colors).Require<GuildSingleColorView>();
            view.SetColor(color, looks?.GetValue(color) ?? GuildBannerColors.ConvertIntToColor(color.BackendColor));
            view.Toggle.IsOn = views.Count == 0;
            view.Toggle.Group = group;
            view.Toggle.ValueChanged += isOn =>
            {
                if (isOn)
                    changeListener?.Invoke();
            };
            if (BuildDefines.IsUIAutomationActive)
                view.Node.Name = $"ColorToggle_{views.Count}";
            views.Add(view);
        }
    }

    /// <summary>Does nothing if the row does not contain the colour.</summary>
    public void SetSelectedColor(GuildBannerColor color) => views.Find(view => view.Value == color)?.Toggle.IsOn = true;

    public GuildBannerColor GetSelectedColor() => (views.Find(view => view.Toggle.IsOn) ?? views[0]).Value;

    public void SetColorChangeListener(Action listener) => changeListener = listener;
}
