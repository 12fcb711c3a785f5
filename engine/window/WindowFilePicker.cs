using System;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading.Tasks;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>The system's own dialog to choose a file.</summary>
internal sealed unsafe class WindowFilePicker(StageWindow window) : IFilePicker
{
    /// <summary>Must outlive the dialog, so it lives as long as the program.</summary>
    private static readonly SDL_DialogFileFilter* Pictures = MakeFilter();

    public Task<PickedFile> PickPicture()
    {
        // the answer comes on a thread of the dialog's, or right away inside this call
        var answer = new TaskCompletionSource<PickedFile>(TaskCreationOptions.RunContinuationsAsynchronously);
        SDL_ShowOpenFileDialog(&Answered, GCHandle.ToIntPtr(GCHandle.Alloc(answer)), window.Handle, Pictures, 1, (byte*)null, false);
        return answer.Task;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Answered(nint context, byte** files, int filter)
    {
        var handle = GCHandle.FromIntPtr(context);
        var answer = (TaskCompletionSource<PickedFile>)handle.Target!;
        handle.Free();
        answer.SetResult(files == null ? new PickedFile(null, $"No file can be chosen here: {SDL_GetError()}")
            : files[0] == null ? PickedFile.Cancelled
            : new PickedFile(Marshal.PtrToStringUTF8((nint)files[0])));
        Stage.Wake();
    }

    private static SDL_DialogFileFilter* MakeFilter()
    {
        var filter = (SDL_DialogFileFilter*)NativeMemory.Alloc((nuint)sizeof(SDL_DialogFileFilter));
        filter->name = (byte*)Marshal.StringToCoTaskMemUTF8("Pictures");
        filter->pattern = (byte*)Marshal.StringToCoTaskMemUTF8("png;jpg;jpeg;PNG;JPG;JPEG");
        return filter;
    }
}
