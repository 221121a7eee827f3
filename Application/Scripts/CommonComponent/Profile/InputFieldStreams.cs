namespace Pelso.CommonComponent;

public static class InputFieldStreams
{
    /// <summary>With every key, so that a button is awake by the time the mouse comes to it.</summary>
    public static Observable<string> OnTyped(this InputField field) =>
        Observable.FromEvent<string>(handler => field.ValueChanged += handler, handler => field.ValueChanged -= handler);

    public static Observable<string> OnEditEnd(this InputField field) =>
        Observable.FromEvent<string>(handler => field.EndEdit += handler, handler => field.EndEdit -= handler);
}
