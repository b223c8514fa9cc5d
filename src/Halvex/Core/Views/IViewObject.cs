using Halvex.Synchonizing;

namespace Halvex.Views;

/// <summary>An object that tells an editor's views which fields to show.</summary>
public interface IViewObject : ISyncObject
{
    void SetupView(IViewObjectSetup setup);
}

/// <summary>Takes the fields of an object for the views of an editor.</summary>
public interface IViewObjectSetup : ISyncContext
{
    bool IsTypeSupported(Type type);
    bool IsViewIdSupported(int viewId);
    void AddField(Type type, ViewProperty property);
}

/// <summary>Is told when a view shows it, and when it was edited there.</summary>
public interface IViewListener
{
    void EnterView(int viewId);
    void ExitView(int viewId);
    void ViewEdited(int viewId);
}

/// <summary>A list within a view.</summary>
public interface IViewList : ISyncList, IDropInCheck
{
    int ListViewId { get; }
}

/// <summary>An object with a list within a view.</summary>
public interface IViewNode : ISyncNode, IDropInCheck
{
    int ListViewId { get; }
}

/// <summary>Decides what may be dropped on it.</summary>
public interface IDropInCheck
{
    bool DropInCheck(object? value);

    /// <summary>Gives what is inserted in place of what was dropped.</summary>
    object? DropInConvert(object? value);
}

public interface IDescriptionDisplay
{
    string? Description { get; }
}

/// <summary>Has a short value to show beside its text.</summary>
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
