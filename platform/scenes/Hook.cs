namespace Tessary.Platform.Scenes;

internal enum Hook
{
    Wake,
    Enable,
    Start,
    Update,
    LateUpdate,
    Disable,
    Destroy,
    Pause,
    Resume,
    Quit,
    SizeChanged,
    ParentChanged,
    ChildrenChanged,
}
