#version 330

// The default shader without its texture lookup, which costs software OpenGL a tenth of a frame.
in vec4 color;
in vec4 flash;       // mixed in, its share in alpha

out vec4 result;

void main()
{
    result = vec4(mix(color.rgb, flash.rgb, flash.a), color.a);
}
