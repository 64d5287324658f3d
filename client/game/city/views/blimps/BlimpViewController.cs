namespace Tessary.Client.Game.City.Views.Blimps;

/// <summary>Shows short notices, called blimps. Each has a canvas of its own, which is destroyed when the notice ends.</summary>
public sealed class BlimpViewController
{
    private const string BLIMP_SUBFOLDER = "City/Views/";

    /// <summary>Shows nothing if the list of resources is empty.</summary>
    public void SpawnResourcesBlimp(IResourcesBlimpData data)
    {
        if (data.ResourceInfos.Count == 0)
            return;
        var view = Spawn("ResourceBlimp", data);
        if (data is not ScreenSpaceResourcesBlimp onScreen)
            return;
        view.SetSortingOrder(onScreen.UIOrder);
        if (onScreen.IsUsingAnchoredPosition)
            view.Node.AnchoredPosition = data.Position;
    }

    public void SpawnBuildersBonusBlimp(IBuildersBonusHighlightBlimp data) => Spawn("BuildersBonusBlimp", data);

    private static AbstractBlimpView<T> Spawn<T>(string templateName, T data) where T : IBlimp
    {
        var canvas = Load(data.BlimpType == BlimpType.WorldSpace ? "BlimpWorldSpaceCanvas" : "BlimpScreenSpaceCanvas")
            .Instantiate<Canvas>();
        var view = Load(templateName).Instantiate<AbstractBlimpView<T>>(canvas.Node);
        view.Setup(data, canvas);
        view.PlayBlimpAnimation();
        view.Node.Position = data.Position;
        return view;
    }

    private static Template Load(string name) => Stage.Current.Assets.Load<Template>(BLIMP_SUBFOLDER + name)!;
}
