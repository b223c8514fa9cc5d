using Halvex.Synchonizing;

namespace Halvex.Views;

/// <summary>An object that decides which of its fields an editor shows.</summary>
public interface IViewObject : ISyncObject
{
    void SetupView(IViewObjectSetup setup);
}

/// <summary>Receives the fields of an object that an editor's views show.</summary>
public interface IViewObjectSetup : ISyncContext
{
    bool IsTypeSupported(Type type);
    bool IsViewIdSupported(int viewId);
    void AddField(Type type, ViewProperty property);
}

/// <summary>An object that is notified when a view shows, hides or edits it.</summary>
public interface IViewListener
{
    void EnterView(int viewId);
    void ExitView(int viewId);
    void ViewEdited(int viewId);
}

/// <summary>A list that an editor's view shows.</summary>
public interface IViewList : ISyncList, IDropInCheck
{
    int ListViewId { get; }
}

/// <summary>An object with a list that an editor's view shows.</summary>
public interface IViewNode : ISyncNode, IDropInCheck
{
    int ListViewId { get; }
}

/// <summary>An object that decides which values can be dropped on it.</summary>
public interface IDropInCheck
{
    bool DropInCheck(object? value);

    /// <summary>Returns the value to insert for a value that was dropped.</summary>
    object? DropInConvert(object? value);
}

public interface IDescriptionDisplay
{
    string? Description { get; }
}

/// <summary>An object with a short value that is shown next to its text.</summary>
public interface IPreviewDisplay
{
    string? PreviewText { get; }
    object? PreviewIcon { get; }
}

public interface IPreviewEdit : IPreviewDisplay
{
    bool CanEditPreviewText { get; }
    void SetPreviewText(string? text, ISyncContext context);
}

public interface ITextDisplay
{
    string? Text { get; }
    object? Icon { get; }
    TextStatus TextStatus { get; }
}

public interface ITextEdit : ITextDisplay
{
    bool CanEditText { get; }
    void SetText(string? text, ISyncContext context);
}
