using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Content;

/// <summary>Opens the side panels and the windows of a city.</summary>
internal sealed class CityViews(Mayor mayor)
{
    /// <summary>Opens the side panels with each of their contents.</summary>
    public IEnumerable<View> Panels() => mayor.Client.Stage.Scenes.FindAll<SidePanelHandleMediator>().ToList().Select(handle =>
    {
        var panel = handle.Node.GetInParents<SidePanelMediator>()!.Node;
        return new View($"{panel.Name} {handle.Node.SiblingIndex + 1}", Open, Close);

        Node Open()
        {
            handle.FireHandlePressed();
            mayor.Client.Host.RunFor(0.5);
            return panel;
        }

        void Close()
        {
            mayor.Get<CloseSidePanelCommand>().Execute();
            mayor.Client.Host.RunFor(1);
        }
    });

    /// <summary>Opens the windows of the buildings in the city, once for each kind of window and state of a building.</summary>
    public IEnumerable<View> Buildings()
    {
        var dialogs = mayor.Get<CityEntityTypeToDialogMapping>();
        return mayor.Entities.Where(dialogs.HasMapping)
            .DistinctBy(building => (dialogs.GetDialogForCityEntity(building), building.State)).ToList()
            .SelectMany(building => Tabs($"{building.CityEntityConfig.Id}, {building.State}", () => mayor.Player.Open(
                dialogs.GetDialogForCityEntity(building)!, mayor.City.GetEntityById(building.Id)!)));
    }

    /// <summary>Whether a building in the city opens this window.</summary>
    public bool IsOfBuilding(string window)
    {
        var dialogs = mayor.Get<CityEntityTypeToDialogMapping>();
        return mayor.Entities.Any(building => dialogs.GetDialogForCityEntity(building)?.Name == window);
    }

    /// <summary>Opens a window once for each of its tabs.</summary>
    public IEnumerable<View> Tabs(string name, Action open)
    {
        var view = OpenWindow();
        var tabs = view?.GetInChildren<DialogDefaultStyle>()?.TabContainer?.Children
            .Where(tab => tab.IsActiveInHierarchy).Select(tab => tab.Read()).ToList();
        CloseWindow();
        return (tabs ?? (view is null ? [] : [""]))
            .Select(label => new View($"{name} {label}".Trim(), () => OpenTab(label), CloseWindow));

        Node? OpenWindow()
        {
            open();
            mayor.Client.Host.RunFor(0.5);
            return mayor.Player.Window is { } window
                ? mayor.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node : null;
        }

        Node OpenTab(string label)
        {
            var window = OpenWindow();
            if (label != "")
                mayor.Player.ClickTab(label);
            return window ?? throw new InvalidOperationException($"{name} does not open.");
        }
    }

    private void CloseWindow()
    {
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.AwaitNoWindow();
    }

    /// <summary>A side panel, or a tab of a window.</summary>
    public sealed record View(string Name, Func<Node> Open, Action Close);
}
