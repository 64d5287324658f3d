using System.Runtime.CompilerServices;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Content;

/// <summary>
/// Makes a copy of every shipped template and opens every window in each shape of the screen, with the
/// <see cref="SampleAttribute">samples</see> that their features bring. With TESSARY_PICTURES set to a folder, it leaves a
/// picture of each; with TESSARY_TEMPLATES set to a part of their names, it looks at those alone.
/// </summary>
public sealed class EveryTemplateTests
{
    private static readonly string Wanted = Environment.GetEnvironmentVariable("TESSARY_TEMPLATES") ?? "";
    private static readonly string? PictureFolder = Environment.GetEnvironmentVariable("TESSARY_PICTURES");

    [Fact]
    public void Every_template_is_wired_and_leaves_nothing_behind()
    {
        // An idle client has no network to get the looks of events, or what differs between peoples, from.
        using var client = TestClient.Idle(container =>
        {
            Actor.Bind<IAllAssetsProvider>(container)
                .Answer("GetUISprite", _ => Stage.Current.Assets.Load<Sprite>("ui/icons/ui_icon_star"));
            Actor.Bind<IRaceSpecificMappingDataProvider>(container);
        });
        SampleAttribute.Prepare(client);
        var canvas = new Node("Gallery");
        // Above the windows that some templates open.
        canvas.Add(new Canvas { SortingOrder = 9500 });
        var paper = new Node("Paper", canvas);
        paper.Add<Image>().Sprite = client.Stage.Assets.Load<Sprite>("ui/skin/paper");

        var copies = Template.List(client.Stage.Assets).Where(IsWanted)
            .Select(path => (path, ShowAndDestroy(client, path, canvas))).ToList();

        AssertCleanAndCollected(client, copies);
    }

    [Fact]
    public void Every_window_opens_closes_and_leaves_nothing_behind() =>
        OpenAll("theater_zodiac", name => EveryWindow.BoardOf(name) is null);

    [Theory]
    [InlineData("tile_amuni")]
    [InlineData("tile_mistyforest")]
    [InlineData("shuffle_garden")]
    [InlineData("shuffle_postal")]
    public void Every_window_of_an_event_opens_closes_and_leaves_nothing_behind(string subType) =>
        OpenAll(subType, name => EveryWindow.BoardOf(name) == subType);

    /// <summary>A tap on the building would do nothing, or the tab never show, and nobody would be told why.</summary>
    [Fact]
    public void Settings_name_only_windows_that_there_are()
    {
        using var client = TestClient.Idle();
        var assets = client.Stage.Assets;
        var features = assets.Source.List("settings/windows")
            .Select(file => assets.LoadSettings<PlainWindows>(file["settings/".Length..^".xml".Length])!).ToList();
        var windows = EveryWindow.Names().ToHashSet();

        var ofBuildings = client.Get<CityEntityTypeToDialogMapping>().Entries.Select(entry => entry.DialogToOpen)
            .Concat(features.SelectMany(feature => feature.Buildings.Values));
        Assert.All(ofBuildings, name => Assert.True(
            DialogConstants.GetDialogByReflection<Dialog<ICityEntity>>(name) is { } window && windows.Contains(window.Name),
            $"DialogConstants.{name} is missing, no Dialog<ICityEntity>, or has no template in a folder \"windows\"."));
        Assert.All(features.SelectMany(feature => feature.Tabs), tab => Assert.True(
            windows.Contains(tab.Window), $"There is no window {tab.Window} for the tab {tab.Content}."));
    }

    private static void OpenAll(string firstEvent, Predicate<string> isMeant)
    {
        using var mayor = new Game.Mayor(StartingWorld.Advanced, firstEvent: firstEvent);
        var client = mayor.Client;
        mayor.AwaitEvent();

        // Closing the inventory ends the marks on new items. Ends them now, so that all pictures of the inventory are alike.
        client.Get<ClearIndicatorCommand>().Execute(IndicatorId.INVENTORY_ITEMS);
        client.RunUntil(() => client.Get<IIndicatorDetector>().Detect(IndicatorId.INVENTORY_ITEMS) == 0);

        // The still picture of the city behind each window would be taken anew for every size of the screen.
        foreach (var picture in client.Stage.Scenes.FindAll<CityScreenshotViewController>())
            picture.UnsubscribeAllSignals();
        SampleAttribute.Prepare(client);
        var names = EveryWindow.Names().Where(name => IsWanted(name) && isMeant(name));

        var reshaping = new Reshaping();

        var windows = names.Select(name => (name, OpenAndClose(client, name, reshaping))).ToList();

        AssertCleanAndCollected(client, windows);
        reshaping.AssertAllFitted();
    }

    private static bool IsWanted(string name) => name.Contains(Wanted, StringComparison.OrdinalIgnoreCase);

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference ShowAndDestroy(TestClient client, string path, Node canvas)
    {
        var copy = client.Container.Instantiate(client.Stage.Assets.Load<Template>(path)!, canvas);
        client.Host.RunFrames(3);
        Photograph(client, path);
        copy.Destroy();
        client.Host.RunFrames(2);
        return new WeakReference(copy);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference OpenAndClose(TestClient client, string name, Reshaping reshaping)
    {
        foreach (var shape in Reshaping.Shapes[1..])
        {
            client.Stage.ScreenSize = shape;
            var reshaped = EveryWindow.Open(client, name);
            client.Host.RunFor(0.5);
            Look(client, name, reshaped, reshaping);
            client.Get<CloseAllDialogsCommand>().Execute();
            client.Host.RunFor(0.5);
        }

        client.Stage.ScreenSize = Reshaping.Shapes[0];
        var earlier = client.Problems.Count;
        var window = EveryWindow.Open(client, name);
        client.Host.RunFor(0.5);
        var view = new WeakReference(client.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node);

        // One that has nothing to show closes by itself.
        if (client.Problems.Count == earlier && !client.Get<IDialogModelDataProvider>().HasOpenDialog(window.Dialog))
            return view;
        Assert.True(window.FinishedAnimating, $"{name} did not open: {string.Join('\n', client.Problems.Skip(earlier))}");
        Photograph(client, $"window/{name}");
        Look(client, name, window, reshaping);
        AssertTabsAreKnown(client, ((Node)view.Target!).Require<DialogComponent>());
        AssertFitsEveryScreen(client, (Node)view.Target!);
        client.Get<CloseDialogCommand>().Execute(window);
        client.Host.RunFor(0.5);
        return view;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static void Look(TestClient client, string name, OpenedDialogData window, Reshaping reshaping)
    {
        if (client.Get<IDialogSystemDataProvider>().GetMediatorForOpenDialogData(window)?.Node is { } view)
            reshaping.Look(client, name, [view]);
    }

    // In the game a misspelt condition counts as met, and a content is missed only when somebody opens its tab.
    private static void AssertTabsAreKnown(TestClient client, DialogComponent window)
    {
        var style = window.Node.GetInChildren<DialogDefaultStyle>()!;
        Assert.True(window.Tabs.Length <= Math.Max(1, style.MaxNumberOfTabs), $"{window.Node} has more tabs than its style.");
        foreach (var tab in window.Tabs)
        {
            Assert.True(CommonTabDataProvider.GetNamesArray().Contains(
                tab.Condition), $"{window.Node}: no condition is named {tab.Condition}.");
            Assert.True(
                tab.Content == "" || !tab.IsActive
                || DialogHelper.FindTemplate(DialogHelper.CONTENT_TEMPLATE_FOLDER_PATH + tab.Content) is not null,
                $"{window.Node}: no content is named {tab.Content}.");
        }
    }

    private static void AssertFitsEveryScreen(TestClient client, Node window)
    {
        var style = window.GetInChildren<DialogDefaultStyle>()!;
        Node[] parts = [style.WindowContainer, .. style.WindowContainer.Children.Where(part => part.ActiveSelf)];
        foreach (var screen in new Vector2[] { new(1024, 768), new(3440, 1440), new(3840, 2160), client.Stage.ScreenSize })
        {
            client.Stage.ScreenSize = screen;
            client.Host.RunFrames();
            var visible = new Rect(-Vector2.One, screen + new Vector2(2));
            foreach (var part in parts)
                Assert.True(visible.Contains(part.WorldRect.Min)
                    && visible.Contains(part.WorldRect.Max), $"{part} sticks out of {screen}.");
        }
    }

    private static void Photograph(TestClient client, string name)
    {
        if (PictureFolder is not null)
            client.Host.SavePicture(
                Path.Combine(Directory.CreateDirectory(PictureFolder).FullName, $"{name.Replace('/', '-')}.png"));
    }

    private static void AssertCleanAndCollected(TestClient client, List<(string Name, WeakReference Node)> made)
    {
        client.Host.RunFor(2);
        GC.Collect();

        Assert.True(made.Count > 0 || Wanted != "");

        // The button of an event's leagues reports that no event is running.
        var problems = client.Problems.Where(problem => !problem.StartsWith("NoEventRunning", StringComparison.Ordinal));
        Assert.Equal("", string.Join('\n', problems));
        Assert.Empty(made.Where(entry => entry.Node.IsAlive).Select(entry => entry.Name).ToList());
    }
}
