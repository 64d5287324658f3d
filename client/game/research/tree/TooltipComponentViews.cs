/*
 * Provides tooltip parts that each write a string into their own wired text, behind one interface
 * so that callers can treat them alike; null becomes empty text.
 */
namespace Tessary.Client.Game.Research.Tree;

public interface ITooltipComponentView
{
    void SetValue(string? value);
}

public sealed class TitleTooltipComponentView : Component, ITooltipComponentView
{
    [Wired] private readonly Text title = null!;

    public void SetValue(string? value) => title.Text = value ?? "";
}

public sealed class DescriptionTooltipComponentView : Component, ITooltipComponentView
{
    [Wired] private readonly Text description = null!;

    public void SetValue(string? value) => description.Text = value ?? "";
}
